using static badStundent.InSchool;

namespace badStundent;

/// <summary>The reach of the player's scratch.</summary>
public class SlapTrigger : Component
{
    protected override void ContactBegan(Collider other)
    {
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
