using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A marker on the path through a lesson. It disappears once the cat has stepped on it.</summary>
[Spare("It hides itself at once, since nothing ever saves what it waits for")]
public class TutorialStepCompletion : Component
{
    protected override void OnStart() => Object.Active = PrefManager.IsTutorial;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag)
            Object.Active = false;
    }
}
