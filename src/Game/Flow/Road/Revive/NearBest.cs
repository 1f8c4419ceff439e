namespace Trovano;

/// <summary>Tells a fallen rider how near he is to his record, so that he knows what going on is worth.</summary>
public sealed class NearBest : Component
{
    const int Near = 300;

    public override void OnEnable()
    {
        if (Get<Text>() is not { } label) return;
        int metres = GM.Instance.RunMetres, best = GM.Instance.IsForTheRecord ? GM.BestMetres : 0, missing = best - metres + 1;
        label.Value = best > 0 && missing <= 0 ? Texts.Format("reviveAheadOfBest", metres - best)
            : best > 0 && missing <= Near ? Texts.Format("reviveNearBest", missing)
            : GM.Instance.Ride.Fall?.Words ?? Texts.Get("reviveSoFar");
    }
}
