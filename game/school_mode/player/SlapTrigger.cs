using static badStundent.InSchool;

namespace badStundent;

/// <summary>The reach of the player's scratch.</summary>
public class SlapTrigger : Component
{
    /// <summary>True if this scratch is meant for the teacher, so that it hits nobody who is standing beside her.</summary>
    public bool isForHer;

    protected override void ContactBegan(Collider other)
    {
        if (isForHer && other.Tag != TeacherTag)
            return;
        if (KidOf(other) is { } kid)
        {
            kid.OnSlapReaction();
            ThisLevel.Count(TaskKind.ScratchKid);
        }
        if (other.Tag == BullyTag)
            other.Object.InChildren<BullyHitReaction>()!.OnHitReaction();
        if (other.Tag != TeacherTag)
            return;
        Teacher.isHitByObjectByPlayer = true;
        Teacher.Scratched();
        Teacher.letsItPass = Ui.lessons.EndScratchLesson();
        ThisLevel.Count(TaskKind.ScratchTeacher);
    }
}
