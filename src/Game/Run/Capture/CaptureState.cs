/*
 * Tells the controller's OnUpdate whether to fill the ring or move the camera.
 */
namespace Trovano;

public enum CaptureState { none, capturing, captured, selfieTaken }
