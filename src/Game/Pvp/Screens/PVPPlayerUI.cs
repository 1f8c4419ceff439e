using static Engine.Anchor;

namespace Trovano;

/// <summary>The picture of a player, with his name and metres where there is room for them. In a race the metres follow him.</summary>
public class PVPPlayerUI : Component
{
    const float StandsAfter = 1, Grey = 0.5f;

    public Image playerIcon = null!;
    public Text? playerName, id, distance;

    /// <summary>The racer whom the card follows, and the metres to add to his place on the track.</summary>
    public GameObject? PlayerTransform;
    public float CannonDist;
    public int Track;

    /// <summary>Of a rival: a ghost may fall a little too early or slide on after its fall, but the results know how far he rode.</summary>
    public PVPRecordData? Ride;

    /// <summary>
    /// Where the picture would stand right over its racer, and where it has room beside the others. Both are measured from the middle of the window.
    /// </summary>
    internal Vector2 Wanted, Free;
    float aside;
    bool isInRow;

    int lastZ;
    float lastZTimer;

    /// <summary>The picture stands on a disc in the colour of the lane.</summary>
    public static GameObject Face(string name, float size, Hue? hue = null) => Kit.Panel(name, Look.Disc, hue ?? Hue.Pale).Sized(size, size)
        .With(Kit.Icon("Icon", "avatar0000", size * 0.84f).At(Centre, 0, 2));

    /// <param name="inRow">The face has no animal to stay with, so it moves smoothly to its place among the others.</param>
    internal void Want(Vector2 place, bool inRow)
    {
        if (inRow || isInRow) aside += Wanted.X - place.X;
        (Wanted, Free, isInRow) = (place, place, inRow);
    }

    /// <summary>Moves the card smoothly towards its free place and back.</summary>
    internal void GetThere(float share)
    {
        aside += (Free.X - Wanted.X - aside) * MathF.Min(1, share);
        Object.Rect.AnchoredPosition = Wanted with { X = Wanted.X + aside };
    }

    public bool SetPlayerAvatar(string avatarId, bool nullable) => OstrixGameUtils.SetPlayerAvatar(playerIcon, avatarId, nullable);

    /// <summary>The name without the language in front of it. All scripts are drawn with the same font, so the language is not needed.</summary>
    public void SetPlayerName(string? name) => playerName?.Value = OstrixGameUtils.GetPlayerName(name);

    public void SetPlayerUserID(string userID) => id?.Value = userID;
    public void SetDistance(int metres) => distance?.Write($"{metres} {Texts.Get("Meter")}");
    public void SetDead(bool value) => playerIcon.Colour = value ? new(Grey, Grey, Grey) : Colour.White;

    /// <summary>How far the racer has got. As soon as a rival has fallen, these are the metres of the results.</summary>
    internal float Metres
    {
        get
        {
            if (PlayerTransform.Live is not { } racer) return 0;
            float metres = racer.Position.Z + CannonDist;
            return Ride is { distance: var told } && (metres > told || racer.Get<PVPPlayer>() is { state: PlayerState.crashed }) ? told : metres;
        }
    }

    /// <summary>A racer who does not get on any more has fallen.</summary>
    public override void OnUpdate()
    {
        if (!PlayerTransform.Alive) return;
        int metres = (int)MathF.Ceiling(Metres);
        if (metres != lastZ)
        {
            (lastZ, lastZTimer) = (metres, (float)Time.Now);
            SetDistance(metres);
            SetDead(false);
        }
        else if ((float)Time.Now - lastZTimer > StandsAfter) SetDead(true);
    }
}
