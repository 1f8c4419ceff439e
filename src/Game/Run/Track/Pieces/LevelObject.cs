namespace Trovano;

/// <summary>A thing of the track that is neither an obstacle nor part of a merged piece; it looks up its zone by itself.</summary>
public class LevelObject : ZoneSpecificColorObject
{
    public override void OnEnable() => Run(ColourWhenPlaced());

    Steps ColourWhenPlaced()
    {
        yield return FrameEnd;
        SetColoursFromZone(LevelSpawner.Instance.GetZoneDefAtDepth(Position.Z));
    }
}
