namespace Engine;

/// <summary>One step of the game, in the order everything else relies on.</summary>
public static class GameLoop
{
    static double physicsTime;

    /// <summary>While true, the whole game stands still: steps, routines and delayed calls. Full-screen ads do that.</summary>
    public static bool Halted { get; set; }

    public static void Step()
    {
        Time.Step++;
        Time.ExactReal += Time.RealDelta;
        Time.Exact += Time.Delta;

        Input.BeginStep();
        Callbacks.Start();
        PhysicsSteps();
        Callbacks.Start();
        Callbacks.Frame();
        DelayedCalls.Raise();
        Routines.Frame();
        Tweens.Frame();
        Agents.Frame();
        Animators.Frame();
        Callbacks.LateFrame();
        Animators.FinishFrame();
        Sounds.Frame();
        Routines.EndOfFrame();
        World.RemoveDestroyed();
        Scenes.Frame();
    }

    static void PhysicsSteps()
    {
        if (Time.Scale <= 0) return;
        physicsTime += Time.Delta;
        while (physicsTime >= Time.PhysicsStep - 1e-6)
        {
            physicsTime -= Time.PhysicsStep;
            Callbacks.Step();
            Physics.Step(Time.PhysicsStep);
            Routines.PhysicsStep();
        }
    }

    internal static void Reset()
    {
        physicsTime = 0;
        Halted = false;
    }
}
