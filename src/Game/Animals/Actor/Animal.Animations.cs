namespace Trovano;

// Everything that its animator is told goes this way, because races are recorded from it.
public partial class Animal
{
    public void SetAnimTrigger(string trigger)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetTrigger(trigger);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalTrigger(this, trigger);
    }

    public void ResetAnimTrigger(string trigger)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.ResetTrigger(trigger);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordResetAnimalTrigger(this, trigger);
    }

    public void SetAnimBool(string param, bool value)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetBool(param, value);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalBool(this, param, value);
    }

    public void SetAnimFloat(string param, float value)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetFloat(param, value);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalFloat(this, param, value);
    }

    /// <summary>How far it is in the pose of its trick, from 0 to 1: rolled up, on its wings, under sail.</summary>
    public void TakeStance(float share) => SetAnimFloat(AnimalMoves.StanceShare, share);

    /// <summary>Forgets whatever it was about to do.</summary>
    public void ResetAnimationTriggers()
    {
        if (anim is not { } moves) return;
        moves.ResetParameters();
        SetAnimTrigger("isReset");
    }
}
