using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The end of a lesson's path, where the cat can reach the thing to throw, or the teacher to scratch.</summary>
public class TutorialBehaviour : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != PlayerTag)
            return;
        Teaching.Did(Lesson.Walk, Lesson.WalkToHer);
        if (Teaching.Now != Lesson.Scratch)
            return;
        Constant.LogDesignEvent("Tutorial4:Step1:End");
        Constant.LogDesignEvent("Tutorial4:Step2:Start");
    }
}
