using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The end of a lesson's way, where its thing is within reach.</summary>
public class TutorialBehaviour : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag)
            Ui.Did(Lesson.Walk, Lesson.WalkToHer);
    }
}
