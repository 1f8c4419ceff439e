namespace Trovano;

// How the ride is told: the metres roll up, then comes the record, and the coins run in.
public sealed partial class UIResults
{
    const float RollSeconds = 0.9f;

    public Text? title, distance, coins, best;
    public GameObject? record, caughtRoot, retry;

    void Celebrate()
    {
        if (distance is null) return;
        AudioGlobal.StartMusicResults();
        int metres = Game.RunMetres, beaten = Game.RecordBeatenBy;
        string? praise = beaten > 0 ? "resultsRecord" : Game.IsNearRecord ? "resultsSoClose" : "resultsRide";
        if (title.Alive) title.Value = Texts.Get(praise) ?? "";
        Show(record, beaten > 0);
        Show(caughtRoot, false);
        best.Live?.Write($"{GM.BestMetres:n0} {Texts.Get("Meter")}");
        Run(Roll(distance, metres, beaten > 0));
        if (coins.Alive) Run(Auto.CountUpValue(0, AdManager.Instance.EachRunMoney, RollSeconds, value => coins.Write($"+ {value:n0}")));
    }

    Steps Roll(Text label, int metres, bool isRecord)
    {
        string unit = Texts.Get("Meter") ?? "";
        int ticks = 0;
        for (float time = 0; time < RollSeconds; time += Time.RealStep)
        {
            float left = 1 - time / RollSeconds;
            label.Write($"{(int)(metres * (1 - left * left * left)):n0} {unit}");
            if ((int)(time * 12) > ticks) AudioGlobal.UICounter(ticks++);
            yield return NextFrame;
        }
        label.Write($"{metres:n0} {unit}");
        if (isRecord) AudioGlobal.UIPartyBurst();
    }
}
