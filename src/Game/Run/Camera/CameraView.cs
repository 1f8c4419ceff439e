namespace Trovano;

/// <summary>Where the camera stands from the point that the rig follows, and what it looks at from there.</summary>
public readonly record struct CameraView(Vector3 From, Vector3 At, float FieldOfViewDegrees = 52, float GroundDrop = 0);
