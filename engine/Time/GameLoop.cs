/*
 * Runs one game step by calling the engine's systems in a fixed order: clocks, input, physics,
 * frame callbacks, delayed calls, routines, animation, and finally clean-up and layout. Moving a
 * line changes which systems see the results of others within the same step.
 */
namespace Engine;

/// <summary>One step of the game, in the order that everything else relies on.</summary>
public static class GameLoop
{
    static double physicsTime;

    /// <summary>While true, the whole game stands still: steps, routines and delayed calls. Full-screen ads cause this.</summary>
    public static bool Halted => Interruption.IsOpen;

    public static void Step()
    {
        Preferences.BeginStep();
        try
        {
            Play();
        }
        finally
        {
            // Runs even if the step throws, so that each BeginStep has its EndStep.
            Preferences.EndStep();
        }
    }

    static void Play()
    {
        Time.Step++;
        // Leaves before the clocks advance, so waits and delayed calls don't run down during an
        // interruption, although the step number still rises.
        if (Interruption.Step())
            return;
        Time.ExactReal += Time.RealDelta;
        Time.Exact += Time.Delta;

        Rhythm.Step();
        Answers.Arrive();
        Network.Step();
        Input.BeginStep();
        Callbacks.Start();
        PhysicsSteps();
        Callbacks.Start();
        WidgetPointer.Step();
        WorldPointer.Step();
        Callbacks.Frame();
        DelayedCalls.Raise();
        Routines.Frame();
        Tweens.Frame();
        Agents.Frame();
        Animators.Frame();
        Callbacks.LateFrame();
        Callbacks.Sight();
        Animators.FinishFrame();
        Sounds.Frame();
        Routines.EndOfFrame();
        World.RemoveDestroyed();
        Scenes.Frame();
        WidgetLayer.Arrange();
        LookPad.DecideCapture();
        Photographer.Step();
    }

    static void PhysicsSteps()
    {
        if (Time.Scale <= 0)
            return;
        // Time that doesn't fill a physics step is carried over: with steps of 0.02 s, a frame of
        // 0.05 s runs two and leaves 0.01 s.
        physicsTime += Time.Delta;
        Time.InPhysicsStep = true;
        while (physicsTime >= Time.PhysicsStep - 1e-6)
        {
            physicsTime -= Time.PhysicsStep;
            Input.BeginPhysicsStep();
            Callbacks.Step();
            Physics.Step(Time.PhysicsStep);
            Input.EndPhysicsStep();
        }
        Time.InPhysicsStep = false;
    }

    internal static void Reset()
    {
        physicsTime = 0;
        Interruption.Clear();
        Answers.Clear();
    }
}
