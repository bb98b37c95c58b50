using static InLevel;

namespace Content.Screens;

/// <summary>Hides a button at once when the teacher has caught the player. Otherwise it would still be fading away over the film.</summary>
sealed class GoneWhenCaught : Component
{
    protected override void OnLateFrame()
    {
        if (Hub.neighbourController.HoldsHim)
            Get<FadeGroup>()!.Alpha = 0;
    }
}
