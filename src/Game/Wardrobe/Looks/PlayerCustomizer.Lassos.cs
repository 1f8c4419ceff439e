namespace Trovano;

// The lasso in the rider's hand. SwitchToLasso only tries it on; EquipLasso keeps it.
public sealed partial class PlayerCustomizer
{
    public LassoDef? curSelectLassoDef;

    public void SwitchToLasso(string id)
    {
        var lassos = LassoManager.Instance;
        if (!lassos.IsEnable() || lassos.GetLassoData(id) is not { } lasso || Player.Existing is not { } rider) return;
        if (lassos.curLasso.Live is { } before)
        {
            before.rope.ResetRope();
            if (before.lassoData == lasso) return;
        }
        if (Resources.Build(lasso.lassoModelPath) is not { } model) return;
        var (rope, range, old) = (rider.rope.Live, rider.landingRange.Live, lassos.curLasso.Live);
        rider.Object.Add(model);
        var worn = model.Get<LassoDef>()!;
        worn.lassoData = lasso;
        worn.SetLassoRange(rider);
        rider.rope = worn.rope;
        worn.rope.flyingLoopSize = rope?.flyingLoopSize ?? 1;
        worn.rope.SetInSpin(true);
        if (rope?.meshObject is { On: false }) worn.rope.SwitchOffRope();
        lassos.curLasso = curSelectLassoDef = worn;
        // The rider's first rope is only hidden, not destroyed. An old lasso goes only now, when the new one has taken its place.
        old?.Object.DestroyNow();
        if (old is not null) return;
        rope?.Object.On = false;
        range?.Object.On = false;
    }

    public void EquipLasso()
    {
        if (curSelectLassoDef.Live is not { lassoData: { } lasso }) return;
        var lassos = LassoManager.Instance;
        var skills = lassos.lassoskillsController;
        skills.RemoveSkillsEffect();
        lassos.own.Keep(lassos.curLassoId.Value, isHis: lassos.IsLassoUnlock(lassos.curLassoId.Value));
        lassos.curLassoId.Value = lasso.id;
        skills.UpdateSkillsEffect(lasso);
        Cloud.Provider.Storage.Save();
    }
}
