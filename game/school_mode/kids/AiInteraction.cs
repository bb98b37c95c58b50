using badStundent;
using static badStundent.InSchool;

/// <summary>A classmate who slaps whoever walks into him, and laughs when it was the teacher.</summary>
public class AiInteraction : Component
{
    [Required]
    public Animator aiAnimator = null!;

    [Required]
    public SceneObject boxCollider = null!,
        kidPosition = null!;

    public float timeToReset = 0.3f;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is not (KidTag or TeacherTag) || other.Object == kidPosition || boxCollider.Active)
            return;
        aiAnimator.Trigger(other.Tag == TeacherTag ? "Laugh" : "Slap");
        Hub.kidPos = kidPosition;
        boxCollider.Active = true;
        this.After(timeToReset, () => boxCollider.Active = false);
    }
}
