namespace Trovano;

/// <summary>The track across, at one place along it. Angles are in degrees; an invalid one is 0 throughout.</summary>
public record struct PathState
{
    public bool isValid;
    public float zPos, leftWallX, leftWallAngle, rightWallX, rightWallAngle, pathMiddle, width;
}
