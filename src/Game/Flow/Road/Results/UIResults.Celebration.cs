namespace Trovano;

// How the ride is told: the metres roll up, then comes the record, and the coins run in.
public sealed partial class UIResults
{
    const float RollSeconds = 0.9f;

    public Text? title, distance, coins, ridden, bestText;
    public Bar? best;
    public GameObject? record, caughtRoot, retry, noEnergy;

    void Celebrate()
    {
        if (distance is null) return;
        AudioGlobal.StartMusicResults();
        int metres = Game.RunMetres, beaten = Game.RecordBeatenBy;
        string? praise = beaten > 0 ? "resultsRecord" : Game.IsNearRecord ? "resultsSoClose" : "resultsRide";
        if (title.Alive) title.Value = Texts.Get(praise) ?? "";
        Show(record, beaten > 0);
        Show(retry, !UIController.IsOutOfPlays);
        Show(noEnergy, UIController.IsOutOfPlays);
        ShowCaught();
        ridden.Live?.Write($"{Player.Instance.jumpCount + 1}");
        string unit = Texts.Get("Meter") ?? "";
        bestText.Live?.Write(beaten > 0 ? $"+ {beaten:n0} {unit}" : $"{metres:n0} / {Math.Max(GM.BestMetres, metres):n0} {unit}");
        Run(Roll(distance, metres, unit, beaten > 0));
        if (coins.Alive) Run(Auto.CountUpValue(0, AdManager.Instance.EachRunMoney, RollSeconds, value => coins.Write($"+ {value:n0}")));
    }

    void ShowCaught()
    {
        const int most = 4;
        if (caughtRoot?.Find("Animals") is not { } row) return;
        foreach (var old in row.Children) old.Destroy();
        int count = 0;
        foreach (var animal in Game.CaughtOnThisRide.TakeLast(most))
        {
            row.Add(ResultsScreen.Caught(animal));
            count++;
        }
        Show(caughtRoot, count > 0);
    }

    Steps Roll(Text label, int metres, string unit, bool isRecord)
    {
        float share = (float)metres / Math.Max(GM.BestMetres, Math.Max(metres, 1));
        int ticks = 0;
        for (float time = 0; time < RollSeconds; time += Time.RealStep)
        {
            float left = 1 - time / RollSeconds, rolled = 1 - left * left * left;
            label.Write($"{(int)(metres * rolled):n0} {unit}");
            if (best.Alive) best.Part = share * rolled;
            if ((int)(time * 12) > ticks) AudioGlobal.UICounter(ticks++);
            yield return NextFrame;
        }
        label.Write($"{metres:n0} {unit}");
        if (best.Alive) best.Part = share;
        if (isRecord) AudioGlobal.UIPartyBurst();
    }
}
