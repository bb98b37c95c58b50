using static InLevel;

namespace Content.Puzzles;

/// <summary>What makes the guard dog a fair opponent: it growls before it bites, keeps to its patch, leaves him time to step away after a bite, and drinks up before it drops off.</summary>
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

    /// <summary>Puts it to sleep as soon as it is there.</summary>
    [Required]
    public SceneObject Coffee = null!;

    /// <summary>Where it trots as the level begins.</summary>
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
        // It outruns any child, so a patch that ran with it could never be left.
        Patch.Center = Object.ToLocalPoint(Dog.GuardPoint.Position);
        lapped = Dog.anim.Playing == Dog.Eating ? lapped + Time.Delta : 0;
        Coffee.Active = lapped > Lapping;
        Growl();
    }

    /// <summary>Nobody is bitten who hasn't been told where its patch begins.</summary>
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

    /// <summary>For a while it has something better to do.</summary>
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

    /// <summary>Whoever still stands on its patch is in for it again.</summary>
    public void LooksRound()
    {
        Jaws.Enabled = Dog.AgressiveAnimal;
        Patch.Enabled = true;
    }

    /// <summary>Asleep it is too low to walk round and too round to climb: he steps over it.</summary>
    public void DropsOff() => Dog.AgressiveAnimal = Jaws.Enabled = false;
}
