namespace Trovano;

// Finds a place where a fallen rider can come back: open ground, and nothing in the way for a moment.
public sealed partial class Player
{
    const int Rows = 17;
    const float RowDistance = 3;

    /// <summary>Metres from the middle of the track: the middle is tried first, then places farther and farther to both sides.</summary>
    static readonly float[] aside = [0, -3, 3, -6, 6, -9, 9];

    /// <summary>The place, or zero if there is none. Then the run cannot go on.</summary>
    public Vector3 FindSafeSpawnPlace(float startZ)
    {
        for (int row = 0; row < Rows; row++)
        {
            float z = safePosition.Z + row * RowDistance;
            var path = LevelSpawner.Instance.GetPathStateAt(z);
            if (!path.isValid) continue;
            foreach (float x in aside)
            {
                var place = new Vector3(path.pathMiddle + x, 0, z);
                if (IsFreeForSteed(place)) return place;
            }
        }
        return Vector3.Zero;
    }

    bool IsFreeForSteed(Vector3 place) =>
        TestSpawnPoint(place) && (steed.Live is not AnimalFlyer flyer || TestSpawnPoint(place with { Y = flyer.riddenHeight }));

    public bool TestSpawnPoint(Vector3 p)
    {
        const float above = 30, down = 40, ahead = 25, behind = 2, elbowRoom = 0.5f, narrowest = 1.5f;
        const Layers walls = Layers.Obstacle | Layers.SideObstacle;
        float radius = MathF.Max((steed.Live?.boxCollider?.Size.X ?? 0) / 2 + elbowRoom, narrowest);
        return Physics.Ball(p + new Vector3(0, above, -behind), radius, -Vector3.UnitY, down, walls) is null
            && Physics.Ball(p + new Vector3(0, elbowRoom, -behind), radius, Vector3.UnitZ, ahead, walls) is null;
    }
}
