namespace Trovano;

/// <summary>Tells a fallen rider how near he is to his record, so that he knows what going on is worth, or else what made him fall.</summary>
public sealed class NearBest : Component
{
    const int Near = 300;

    public override void OnEnable()
    {
        if (Get<Text>() is { } label) label.Value = OfTheRecord() ?? GM.Instance.Ride.Fall?.Words ?? Texts.Get("reviveSoFar");
    }

    /// <summary>The picture of whom or what the words blame, as on the results. Null if they blame nobody.</summary>
    public static Sprite? Culprit() => OfTheRecord() is null ? GM.Instance.Ride.Fall?.Picture : null;

    static string? OfTheRecord()
    {
        int best = GM.Instance.IsForTheRecord ? GM.BestMetres : 0, missing = best - GM.Instance.RunMetres;
        return best > 0 && missing < 0 ? Texts.Format("reviveAheadOfBest", -missing)
            : best > 0 && missing < Near ? Texts.Format("reviveNearBest", Math.Max(1, missing))
            : null;
    }
}
