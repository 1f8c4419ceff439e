namespace Trovano;

/// <summary>The bonuses that the player has picked up in a race, and how long they last.</summary>
public sealed class PVPBuffController : Component
{
    sealed class BuffData
    {
        public PVPBuff type;
        public float timeLeft;
    }

    /// <summary>How many times larger the bubble round an animal is than the one on the track.</summary>
    const float BubbleScale = 4;

    readonly List<BuffData> activeBuff = [];
    GameObject? bubble;

    /// <summary>A second bonus of the same kind makes the first one last longer.</summary>
    public void AddBuff(PVPBuff type, float time)
    {
        if (Find(type) is not { } buff) activeBuff.Add(buff = new() { type = type });
        buff.timeLeft = Math.Max(buff.timeLeft, 0) + time;
    }

    public void RemoveBuff(PVPBuff type) => activeBuff.RemoveAll(buff => buff.type == type);

    public void ClearBuff()
    {
        activeBuff.Clear();
        if (bubble is { Alive: true, On: true }) Ring?.HideMeasure();
        bubble.Live?.On = false;
    }

    public float GetBuffTimeLeft(PVPBuff type) => Find(type)?.timeLeft ?? 0;

    BuffData? Find(PVPBuff type)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type) return buff;
        return null;
    }

    public override void OnUpdate()
    {
        foreach (var buff in activeBuff)
        {
            if (buff.timeLeft <= 0) continue;
            buff.timeLeft -= Time.Step;
            if (buff.type == PVPBuff.Invincible) ShowBubble(buff.timeLeft);
        }
    }

    static RadialIndicator? Ring => UIController.Instance.radialIndicator.Live;

    /// <summary>Inside the bubble nothing can happen to the rider, and his animal stays calm. A number above him shows how long it lasts.</summary>
    void ShowBubble(float left)
    {
        var rider = Player.Instance;
        bool isRiding = left > 0 && rider.state != PlayerState.crashed && rider.steed.Alive;
        if (!bubble.Alive && isRiding) bubble = Resources.Template("PVP/Bubble")?.Copy(parent: Object);
        bubble.Live?.On = isRiding;
        if (isRiding) Ring?.SetRideLength(left);
        else Ring?.HideMeasure();
        if (!isRiding || rider.steed is not { } steed) return;
        // Otherwise whoever jumps off a llama would wait for its throw until the bubble is gone.
        if (!steed.IsWindingUp) steed.angerStage = 0;
        var size = steed.animalVariantMeta?.genusName switch
        {
            var whale when whale == GenusName.whale => 1.1f,
            var fish when fish == GenusName.clownfish => 0.5f,
            _ => 0.8f
        };
        bubble.Live?.Position = steed.Position;
        bubble.Live?.LocalScale = new(size * BubbleScale);
    }
}
