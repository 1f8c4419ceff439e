/*
 * Selects the point CameraTarget takes each frame; transitioning leaves its position to a running
 * move.
 */
namespace Trovano;

public enum CameraTargetState { leadPlayer, selfie, zoo, transitioning, customize, reviving }
