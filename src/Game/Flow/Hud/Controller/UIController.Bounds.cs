namespace Trovano;

public sealed partial class UIController
{
    /// <summary>How far outside of the picture a thing still counts as seen, as a share of the picture's size.</summary>
    const float ScreenMargin = 0.05f;

    /// <summary>Whether any part of a thing on the ground is in the picture. Called for every pen in every frame.</summary>
    public bool IsOnScreen(GameObject o, Bounds bounds)
    {
        if (Camera.Main is not { } eye) return false;
        bool left = false, right = false, above = false, below = false, level = false, upright = false;
        float height = o.Position.Y;
        var (middle, half) = (bounds.Centre, bounds.Size / 2);
        for (int corner = 0; corner < 4; corner++)
        {
            float x = (corner & 1) == 0 ? half.X : -half.X, z = (corner & 2) == 0 ? half.Z : -half.Z;
            var at = eye.ToViewport(new(middle.X + x, height, middle.Z + z));
            bool insideX = Inside(at.X), insideY = Inside(at.Y);
            if (insideX && insideY) return true;
            (left, right) = (left || at.X < -ScreenMargin, right || at.X > 1 + ScreenMargin);
            (below, above) = (below || at.Y < -ScreenMargin, above || at.Y > 1 + ScreenMargin);
            (upright, level) = (upright || insideX, level || insideY);
        }
        return left && right && level || above && below && upright;
    }

    static bool Inside(float part) => part is >= -ScreenMargin and <= 1 + ScreenMargin;
}
