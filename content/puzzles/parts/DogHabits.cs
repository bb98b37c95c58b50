using static InLevel;

namespace Content.Puzzles;

/// <summary>
/// Makes the guard dog a fair opponent: it growls before it bites, keeps to its patch,
/// gives him time to step away after a bite, and drinks up before it falls asleep.
/// </summary>
sealed class DogHabits : Component
{
    const float BiteCost = 30,
        SecondsToStepAway = 6,
        SecondsToDrink = 9,
        Lapping = 2.5f;

    [Required]
    public DogManager Dog = null!;

    [Required]
    public SphereCollider Jaws = null!,
        Patch = null!;

    /// <summary>Switched on once the dog has drunk enough, to make it fall asleep.</summary>
    [Required]
    public SceneObject Coffee = null!;

    /// <summary>The corner to which the dog trots when the level begins.</summary>
    public SceneObject? Corner;

    float lapped;
    bool hasGrowled;

    protected override void OnStart()
    {
        if (Corner == null)
            return;
        Dog.agent.Destination = Corner.Position;
        Dog.Walking();
    }

    protected override void OnFrame()
    {
        // The patch that the dog guards stays where it is while the dog runs.
        // The dog is faster than any child, so he could never get away from a patch that moved with it.
        Patch.Center = Object.ToLocalPoint(Dog.GuardPoint.Position);
        lapped = Dog.anim.Playing == Dog.Eating ? lapped + Time.Delta : 0;
        Coffee.Active = lapped > Lapping;
        Growl();
    }

    /// <summary>Growls in time, so that nobody is bitten without warning.</summary>
    void Growl()
    {
        const float Before = 2,
            Forgets = 5;
        if (!Jaws.Enabled || Dog.foodFinding || Hub.player is not { } he)
            return;
        var away = Vector3.Distance(he.Position, Dog.GuardPoint.Position) - Patch.Radius;
        if (away < Before && !hasGrowled)
        {
            Economy.Say("Grrr! One step nearer to the kennel, and the dog bites!");
            Get<AudioSource>()?.Play();
        }
        hasGrowled = away < (hasGrowled ? Forgets : Before);
    }

    public void Smell()
    {
        Dog.foodFinding = true;
        Economy.Say("Now step back and let it drink!");
        LeavesHimAlone(SecondsToDrink);
    }

    /// <summary>Makes the dog ignore him for this many seconds, and go back to its post or its bowl.</summary>
    void LeavesHimAlone(float seconds)
    {
        Dog.Detected = Jaws.Enabled = Patch.Enabled = false;
        if (Dog.foodFinding)
            Dog.MoveTowardsFood();
        else
            Dog.MoveTowardsGuardPos();
        Cancel(nameof(LooksRound));
        Later(nameof(LooksRound), seconds);
    }

    public void Bite()
    {
        if (!Jaws.Enabled || !Dog.Detected)
            return;
        Hub.playerController!.controller3DExample.PlayerHurtEnergy(BiteCost, "Dog bite!");
        Economy.Say(Dog.foodFinding ? "Snap! Step back and let it drink." : "Snap! That was too near the kennel. Walk round it!");
        Get<AudioSource>()?.Play();
        LeavesHimAlone(SecondsToStepAway);
    }

    /// <summary>Lets the dog bite again. It notices at once if somebody is still on its patch.</summary>
    public void LooksRound()
    {
        Jaws.Enabled = Dog.AgressiveAnimal;
        Patch.Enabled = true;
    }

    /// <summary>Called when the dog falls asleep. After that, it doesn't bite anybody, not even a player who steps over it.</summary>
    public void DropsOff() => Dog.AgressiveAnimal = Jaws.Enabled = false;
}
