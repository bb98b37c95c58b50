using badStundent;
using static badStundent.InSchool;

/// <summary>Makes a classmate slap any other classmate who bumps into him. If the teacher bumps into him, he laughs.</summary>
public class AiInteraction : Component
{
    /// <summary>How many seconds he waits before slapping again. Otherwise he and his victim would never part.</summary>
    const float CoolsDownFor = 12;

    [Required]
    public KidHitReaction kid = null!;

    /// <summary>The comic burst that is shown for a moment when he slaps somebody.</summary>
    [Required]
    public SceneObject boxCollider = null!;

    public float timeToReset = 0.3f;

    float calmUntil;

    protected override void ContactBegan(Collider other)
    {
        if (Time.Now < calmUntil || !kid.kidLocomotion.IsFree)
            return;
        if (other.Tag == TeacherTag)
            kid.Answer("Laugh", other.Object);
        else if (KidOf(other) is { kidLocomotion.IsFree: true } bumper && bumper != kid)
            Slap(bumper);
        else
            return;
        calmUntil = Time.Now + CoolsDownFor;
        Hub.kidPos = kid.kidLocomotion.Object;
    }

    void Slap(KidHitReaction bumper)
    {
        kid.Answer("Slap", bumper.Object);
        bumper.Answer("KidAngry2", Object);
        kid.kidAudioSource.PlayOnce(Board.slapSound);
        boxCollider.Active = true;
        this.After(timeToReset, () => boxCollider.Active = false);
    }
}
