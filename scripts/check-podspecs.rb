# Checks that the podspecs of all native packages fit the installed React Native and the project's iOS version.
# Run it in the folder of a generated project. It needs no CocoaPods.
require 'json'
require 'open3'
require 'pathname'

PROJECT = Pathname(Dir.pwd)
NODE_MODULES = PROJECT + 'node_modules'
IOS_VERSION = Gem::Version.new((PROJECT + 'ios/Podfile').read[/^platform :ios, .*'([\d.]+)'/, 1])

ENV['RCT_NEW_ARCH_ENABLED'] = ENV['RCT_USE_RN_DEP'] = ENV['RCT_USE_PREBUILT_RNCORE'] = '1'
ENV['RCT_HERMES_V1_ENABLED'] = '1'
ENV['USE_FRAMEWORKS'] = 'dynamic'

# A minimal replacement for CocoaPods, with only what podspecs and React Native's helper functions call.
module Pod
  VERSION = '1.16.2'
  Informative = Class.new(StandardError)
  Version = Struct.new(:to_s)

  module UI
    def self.method_missing(*) = nil
    def self.respond_to_missing?(*) = true
  end

  class Config
    def self.instance = @instance ||= new
    def installation_root = PROJECT + 'ios'
    def project_pods_root = installation_root + 'Pods'
  end

  module Executable
    def self.execute_command(command, arguments, *) = Open3.capture2(command, *arguments).first
  end

  # Accepts and stores any attribute.
  class Spec
    class << self
      attr_accessor :latest
    end

    def initialize(parent = nil)
      @attributes = {}
      Spec.latest = self unless parent
      yield self if block_given?
    end

    def subspec(name, &block) = Spec.new(self, &block)
    alias test_spec subspec
    def dependency(*) = nil
    def script_phase(*) = nil
    %i[ios osx macos tvos visionos watchos].each do |platform|
      define_method(platform) { (@platforms ||= {})[platform] ||= Spec.new(self) }
    end
    def attributes_hash = @attributes.transform_keys(&:to_s)
    alias to_hash attributes_hash
    def respond_to_missing?(*) = true

    def method_missing(name, *values)
      key = name.to_s.chomp('=').to_sym
      return @attributes[key] if values.empty?

      @attributes[key] = values.size == 1 ? values.first : values
    end

    def least_ios
      platforms = @attributes[:platforms] || @attributes[:platform]
      ios.deployment_target || (platforms.is_a?(Hash) ? platforms[:ios] : Array(platforms)[1])
    end
  end
end

class String
  %i[yellow red blue green bold].each { |colour| define_method(colour) { self } }
end

module Kernel
  alias require_file require
  def require(name) = name.match?(/\A(cocoapods|xcodeproj|colored2)/) || require_file(name)
end

require_file (NODE_MODULES + 'react-native/scripts/react_native_pods.rb').to_s
def spm_dependency(*, **) = nil

def autolinked(command)
  script = "require('expo/bin/autolinking')"
  output, = Open3.capture2('node', '--no-warnings', '-e', script, 'expo-modules-autolinking', command, '--json',
                           '--platform', 'ios')
  JSON.parse(output)
end

podspecs = autolinked('react-native-config')['dependencies'].values.map { |found| found.dig('platforms', 'ios', 'podspecPath') }
podspecs += autolinked('resolve')['modules'].flat_map do |found|
  (found['pods'] || []).map { |pod| File.join(pod['podspecDir'], "#{pod['podName']}.podspec") }
end

problems = podspecs.uniq.filter_map do |file|
  Dir.chdir(File.dirname(file)) { eval(File.read(file), TOPLEVEL_BINDING.dup, file) }
  least = Pod::Spec.latest.least_ios
  "#{file} wants iOS #{least}" if least && Gem::Version.new(least.to_s) > IOS_VERSION
rescue StandardError, ScriptError => e
  "#{file}: #{e.message.lines.first}"
end

problems << 'No podspec was found.' if podspecs.empty?
puts problems.empty? ? "#{podspecs.uniq.size} podspecs suit iOS #{IOS_VERSION}." : problems
exit problems.empty?
