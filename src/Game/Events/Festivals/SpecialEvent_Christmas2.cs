namespace Trovano;

/// <summary>The Christmas festival. In the arctic about every sixth animal pulls a sleigh, and whoever stays on its back takes the presents.</summary>
public sealed class SpecialEvent_Christmas2 : SpecialEventFestival
{
    /// <summary>So many presents are worth a film that doubles them.</summary>
    public int minimumPresentsCollectedForAd = 4;
    public string captureIconColor = "white", captureFillColor = "red";

    /// <summary>So far from the last one the next is certain, and each animal without one makes it likelier.</summary>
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

    /// <summary>It was asked for a sleigh before it had a place for one.</summary>
    public override void OnSpawnAnimal(Animal animal)
    {
        if (IsThemeActive() && animal.Object.GetInChildren<ChanceToEnable>(hidden: true) is null) ChanceToEnable.HangOn(animal).Trigger();
    }

    static ChanceToEnable? SleighOf(Animal? animal) => animal?.Object.GetInChildren<ChanceToEnable>(hidden: true) is { wasEnabled: true, captured: false } sleigh ? sleigh : null;

    public override bool IsAnimalCanGetToken(Animal? animal, bool startingAnimal) => !startingAnimal && IsRunning && SleighOf(animal) is not null;

    public override int OnAnimalTokensGet(Animal animal)
    {
        int presents = SleighOf(animal)?.Take() ?? 0;
        EarnTokens(presents);
        return presents;
    }

    public override bool IsDisplayDoubleToken() => tokensCollectedThisGame >= minimumPresentsCollectedForAd && base.IsDisplayDoubleToken();
}
