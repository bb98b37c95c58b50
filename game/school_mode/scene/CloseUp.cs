using static badStundent.InSchool;

namespace badStundent;

/// <summary>Cuts for a moment to whoever was just hit by something special, since from across the room nobody sees the joke.</summary>
public class CloseUp : Component
{
    const float Seconds = 2.6f,
        DegreesAside = 22;

    [Required]
    public SceneObject shot = null!;

    public void Of(SceneObject victim)
    {
        // Not while the player has to run for his life, nor over another film.
        if (
            victim != Hub.teacher && Teacher.IsPranked && !Teacher.IsDistracted
            || Hub.isPlayerCaught
            || !Hub.playerCam.Active
            || shot.Active
        )
            return;
        Run(Follow(victim));
    }

    IEnumerator<Wait> Follow(SceneObject victim)
    {
        var height = victim.Get<CapsuleCollider>()!.Height;
        // The throw came from there, so that way is free.
        var way = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(Turn.PitchYaw(Hub.player.Position - victim.Position).Yaw + DegreesAside));
        shot.Position = victim.Position + way * (0.9f + height * 0.85f) + Vector3.UnitY * (0.6f + height / 2);
        shot.Active = true;
        for (var time = 0f; time < Seconds && victim.Active && !Hub.isPlayerCaught && !Ui.vgpPanelEnabled; time += Time.Delta)
        {
            // Who runs off blind may run into the lens.
            if (((victim.Position - shot.Position) with { Y = 0 }).Length() < height)
                break;
            shot.Rotation = Turn.Towards(victim.Position + Vector3.UnitY * (height * 0.66f) - shot.Position);
            yield return Wait.NextFrame;
        }
        shot.Active = false;
    }
}
