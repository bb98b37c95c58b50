/// <summary>The player's whole body as others see it, walking when he walks. His own camera doesn't show it.</summary>
public class SeenBody : Component
{
    JoyStickNew.Controller3DExample? legs;
    Animator? animator;

    protected override void OnStart()
    {
        legs = InParents<JoyStickNew.Controller3DExample>();
        animator = Get<Animator>();
    }

    protected override void OnFrame()
    {
        if (legs.Exists() && animator.Exists())
            animator.Set("Speed", (legs.Velocity with { Y = 0 }).Length());
    }
}
