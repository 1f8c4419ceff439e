namespace Trovano;

/// <summary>The track at one place along it. Angles are in degrees. If isValid is false there is no track, and everything is 0.</summary>
public record struct PathState
{
    public bool isValid;
    public float zPos, leftWallX, leftWallAngle, rightWallX, rightWallAngle, pathMiddle, width;
}
