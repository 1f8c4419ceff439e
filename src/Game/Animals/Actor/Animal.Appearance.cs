namespace Trovano;

public partial class Animal
{
    /// <summary>The body, and the parts that it carries. Both light up together.</summary>
    public MeshRenderer? skinnedMeshRenderer;
    public List<MeshRenderer> subRenderers = [];

    /// <summary>The animal glows in the first colour while the lasso would land on it.</summary>
    public Colour targetOnColour = new(0.478f, 0.78f, 0), targetOffColour = Colour.Black;

    public float postRiddenUpdateTimer;

    /// <summary>The soft shadow below its feet.</summary>
    public Disc? blobShadow;
    public Trail? trailEffect;

    /// <summary>Hides the animal while a picture is taken that it has no part in. Everything else about it goes on.</summary>
    public void Show(bool visible)
    {
        skinnedMeshRenderer?.Visible = visible;
        foreach (var part in subRenderers) part.Visible = visible;
    }

    public void Target() => SetTargetEmission(true);

    /// <summary>Ends the glow of a target. While the lasso flies to it, the glow stays for so many seconds.</summary>
    public void UnTarget(float untargetAfterDelay)
    {
        if (untargetAfterDelay == 0) SetTargetEmission(false);
        else Run(GoDark(untargetAfterDelay));
    }

    Steps GoDark(float delay)
    {
        yield return Seconds(delay);
        SetTargetEmission(false);
    }

    /// <summary>Lets the animal glow and hum, or ends that.</summary>
    public void SetTargetEmission(bool active)
    {
        SetAnimBool("isTargeted", active);
        if (active) AudioGlobal.FXAnimalHover(Object);
        else AudioGlobal.StopAnimalHover(Object);
        if (skinnedMeshRenderer is not { } body) return;
        body.Glow = active ? targetOnColour : targetOffColour;
        PropegateEmissionColor();
    }

    /// <summary>In its last run the animal may have been a target, or red with anger.</summary>
    void ShowOwnColours()
    {
        model?.Get<Individual>()?.BePlain();
        SetTargetEmission(false);
    }

    public void PropegateEmissionColor()
    {
        if (skinnedMeshRenderer is not { } body) return;
        foreach (var part in subRenderers) (part.Glow, part.Tint) = (body.Glow, body.Tint);
    }

    public void EnableBlobShadow() => SwitchBlobShadow(true);
    public void DisableBlobShadow() => SwitchBlobShadow(false);

    void SwitchBlobShadow(bool on)
    {
        if (blobShadow is { } shadow && shadow.Enabled != on) shadow.Enabled = on;
    }

    /// <summary>Despite its name this is true when the shadow has to be hidden: over a gap there is no ground for it.</summary>
    public virtual bool ShouldShowShadow()
    {
        if (state == AnimalState.falling) return true;
        if (state is not (AnimalState.ridden or AnimalState.crashed)) return false;
        return state == AnimalState.ridden && RiderWaits || !Player.Instance.IsGroundAtLocation(Position);
    }

    public override void OnAfterUpdate()
    {
        Bend();
        ClearTheView();
        SwitchBlobShadow(!ShouldShowShadow());
        const float afterTheRide = 0.2f;
        if (state == AnimalState.ridden) postRiddenUpdateTimer = afterTheRide;
        if (postRiddenUpdateTimer <= 0) return;
        PropegateEmissionColor();
        postRiddenUpdateTimer -= Time.Step;
    }

    void CheckWeaponTrails()
    {
        int count = 0;
        foreach (var trail in Object.All<Trail>())
        {
            if (++count == 1 && trail != trailEffect) Log.Warning($"{animalVariantMeta?.id} has a trail but is not assigned");
            if (count == 2) Log.Warning($"{animalVariantMeta?.id} has more than one trail");
        }
    }
}
