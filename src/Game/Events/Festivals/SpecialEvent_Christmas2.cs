namespace Trovano;

/// <summary>The Christmas festival. In the arctic about every sixth animal pulls a sleigh. A rider who stays on its back gets the presents.</summary>
public sealed class SpecialEvent_Christmas2 : SpecialEventFestival
{
    /// <summary>From this number of presents on, a film is offered that doubles them.</summary>
    public int minimumPresentsCollectedForAd = 4;
    public string captureIconColor = "white", captureFillColor = "red";

    /// <summary>Metres after which a new sleigh is certain, and how much likelier each animal without one makes the next.</summary>
    public float maximumSleighDistance = 600, sleighChanceMultiplierIncrease = 0.1f;
    public Sprite? chinaTokenIcon, doublePresentsIcon;

    float lastSleighAt, luck = 1;

    protected override string CaptureIconColour => captureIconColor;
    protected override string? CaptureFillColour => captureFillColor;
    protected override Sprite DoubleIcon => doublePresentsIcon ?? base.DoubleIcon;

    public override Sprite? CaptureIconDisplay() => Texts.Language == "zh-CN" && chinaTokenIcon is { } own ? own : base.CaptureIconDisplay();

    protected override void BeginRun()
    {
        (lastSleighAt, luck) = (0, 1);
        base.BeginRun();
    }

    internal bool DrawSleigh(float at)
    {
        float chance = Math.Max(0, at - lastSleighAt) / maximumSleighDistance * luck;
        bool comes = World.Dice.Chance(chance);
        (lastSleighAt, luck) = comes ? (at, 1) : (lastSleighAt, luck + sleighChanceMultiplierIncrease);
        return comes;
    }

    /// <summary>
    /// Animals draw for a sleigh when they appear. The first time an animal has no holder for one yet, so it gets
    /// the holder here and draws again.
    /// </summary>
    public override void OnSpawnAnimal(Animal animal)
    {
        if (IsThemeActive() && animal.Object.GetInChildren<ChanceToEnable>(hidden: true) is null) ChanceToEnable.HangOn(animal).Trigger();
    }

    static ChanceToEnable? SleighOf(Animal? animal) =>
        animal?.Object.GetInChildren<ChanceToEnable>(hidden: true) is { wasEnabled: true, captured: false } sleigh ? sleigh : null;

    public override bool IsAnimalCanGetToken(Animal? animal, bool startingAnimal) => !startingAnimal && IsRunning && SleighOf(animal) is not null;

    public override int OnAnimalTokensGet(Animal animal)
    {
        int presents = SleighOf(animal)?.Take() ?? 0;
        EarnTokens(presents);
        return presents;
    }

    public override bool IsDisplayDoubleToken() => tokensCollectedThisGame >= minimumPresentsCollectedForAd && base.IsDisplayDoubleToken();
}
