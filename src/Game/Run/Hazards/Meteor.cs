/*
 * Drops a meteor along a slanting line, lets it strike once and then sinks it out of sight.
 * OnUpdate waits for IsTriggered, after which the base class moves the rock and Land deals the
 * blow. The states keep Begin and Land from running twice in one fall.
 */
namespace Trovano;

/// <summary>Falls burning from the sky and breaks every rock round its crater.</summary>
public sealed class Meteor : FallingHazard
{
    public enum MeteorState { waiting, falling, crashing, crashed }

    /// <summary>The meteor sinks into the ground until it is this deep, and then disappears.</summary>
    const float Buried = -8;

    public MeteorState meteorState;
    public GameObject? meteor;
    public EffectsEvent? landing;

    protected override GameObject? Falling => meteor;
    protected override void Whoosh(GameObject at) => AudioGlobal.FXWhooshMeteor(at);

    /// <summary>
    /// The base call comes first because FallPlace needs the fallHeight and the normalized
    /// fallVector that it sets.
    /// </summary>
    public override void OnEnable()
    {
        base.OnEnable();
        meteorState = MeteorState.waiting;
        if (meteor is not { } rock) return;
        (rock.LocalScale, rock.Position, rock.On) = (Vector3.One, FallPlace, false);
    }

    public override void OnUpdate()
    {
        if (meteorState == MeteorState.crashed || meteorState == MeteorState.waiting && !IsTriggered) return;
        if (meteorState == MeteorState.waiting)
        {
            meteorState = MeteorState.falling;
            Begin();
        }
        Fall();
        // The rock grows as it nears: from a height of 120 its scale is 0.5 at 60 and 1 at the
        // ground.
        meteor?.LocalScale = new(1 - fallHeight / initialHeight);
        // The blow and the disappearance never share a frame, even if one long step carries the
        // rock from above 0 to below Buried.
        if (meteorState == MeteorState.falling && fallHeight < 0)
        {
            meteorState = MeteorState.crashing;
            Land();
            if (landing is { } blast) EffectsEvent.SpawnEffect(blast, Position);
        }
        else if (fallHeight < Buried)
        {
            meteorState = MeteorState.crashed;
            meteor?.On = false;
        }
    }
}
