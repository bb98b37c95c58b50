using static badStundent.InSchool;

namespace badStundent;

/// <summary>A classmate shows off on a desk, and throws himself at her back.</summary>
public class KidCinematic : Component
{
    [Required]
    public KidHitReaction kid = null!;

    [Required]
    public SceneObject perch = null!,
        teacherStands = null!;

    protected override void OnEnabled() => Run(Play());

    IEnumerator<Wait> Play()
    {
        var dummy = Hub.kidCutsceneManager!.dummyDameVorla;
        var daredevil = kid.kidLocomotion;
        dummy.MoveTo(teacherStands.Position, teacherStands.Rotation);
        kid.ResetOnlyRagDolls();
        daredevil.NavAgent.Enabled = false;
        daredevil.Object.MoveTo(perch.Position, teacherStands.Rotation);
        yield return Wait.NextFrame;

        dummy.Get<Animator>()!.Act("Task3");
        kid.anim.Act("Boast");
        Board.PlayRandomKidDialogue();
        yield return Wait.Seconds(1.8f);

        kid.EnableRageDoll();
        kid.PlayScreamSound();
        yield return Wait.Seconds(0.42f);

        dummy.Get<Animator>()!.Act("Tripped");
        Board.PlayAudioClip(Board.hitSound);
        Board.teacherHitAudioSrc.Play(Teacher.GettingHitAudio);
        EmojiSpawner.instance?.SpawnAngryEmoji(dummy);
        yield return Wait.Seconds(2.6f);

        kid.ResetKidRagdoll();
    }
}
