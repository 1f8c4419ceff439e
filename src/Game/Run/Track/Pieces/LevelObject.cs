namespace Trovano;

/// <summary>Something on the track that is neither an obstacle nor part of a piece's mesh. It takes the colours of its zone by itself.</summary>
public class LevelObject : ZoneSpecificColorObject
{
    public override void OnEnable() => Run(ColourWhenPlaced());

    Steps ColourWhenPlaced()
    {
        yield return FrameEnd;
        SetColoursFromZone(LevelSpawner.Instance.GetZoneDefAtDepth(Position.Z));
    }
}
