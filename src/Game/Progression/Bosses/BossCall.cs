namespace Trovano;

/// <summary>A boss stands in sight, calls when the player comes near, and then runs off.</summary>
public sealed class BossCall : Component
{
    const float HearsWithin = 46;

    /// <summary>In the first seconds of a run the boss is introduced by its name. Later the player knows it.</summary>
    const float Introduction = 12;

    public Animal boss = null!;
    public bool waits;

    bool called;

    public override void OnEnable() => called = false;

    public override void OnUpdate()
    {
        if (called || Player.Instance.state is not (PlayerState.riding or PlayerState.flying) || boss.state != AnimalState.idle) return;
        if (boss.Position.Z - Player.Instance.Position.Z > HearsWithin) return;
        called = true;
        if (boss.animalVariantMeta is BossAnimalVariantMeta skin) Call(skin);
        if (waits) return;
        boss.state = AnimalState.running;
        boss.SetAnimBool("isIdle", false);
    }

    void Call(BossAnimalVariantMeta skin)
    {
        AudioGlobal.Bark(Object, skin.genusName, skin.id, 100, isSad: false, isBaby: false);
        if (Player.Instance.runTimer < Introduction && skin.GetCapturedReplacementMeta() is { } prize)
            NotificationBar.Existing?.AddNotification(Texts.Get(prize.LocalizationTermName), 0, 1, showCheckmark: false);
    }
}
