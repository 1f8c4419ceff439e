namespace Trovano;

public partial class Animal
{
    /// <summary>Its body, and what it carries: both light up together.</summary>
    public MeshRenderer? skinnedMeshRenderer;
    public List<MeshRenderer> subRenderers = [];

    public bool IsVisible
    {
        set
        {
            skinnedMeshRenderer?.Visible = value;
            foreach (var part in subRenderers) part.Visible = value;
        }
    }

    /// <summary>Green says: the lasso will land here.</summary>
    public Colour targetOnColour = new(0.478f, 0.78f, 0), targetOffColour = Colour.Black;

    public float postRiddenUpdateTimer;

    /// <summary>The soft shade below its feet.</summary>
    public Disc? blobShadow;
    public Trail? trailEffect;

    public void Target() => SetTargetEmission(true);

    /// <summary>The light stays on for as long as the lasso flies.</summary>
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

    /// <summary>It glows, and hums about it.</summary>
    public void SetTargetEmission(bool active)
    {
        SetAnimBool("isTargeted", active);
        if (active) AudioGlobal.FXAnimalHover(Object);
        else AudioGlobal.StopAnimalHover(Object);
        if (skinnedMeshRenderer is not { } body) return;
        body.Glow = active ? targetOnColour : targetOffColour;
        PropegateEmissionColor();
    }

    /// <summary>It may have left its last run as a target, or red with anger.</summary>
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

    /// <summary>Whether the shade has to go: over a gap there is nothing that it could lie on.</summary>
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
