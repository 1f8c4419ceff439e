/*
 * Selects the list whose free line NativeAdController.For returns; GamePause and GameRetry share
 * one.
 */
namespace Trovano;

public enum NativeAdTrigger { MissionUI, GamePause, GameRetry, GameEnd }
