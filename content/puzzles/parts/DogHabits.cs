using static InLevel;

namespace Content.Puzzles;

/// <summary>What makes the guard dog a fair opponent: it keeps to its patch, bites once in a while, and drinks up before it drops off.</summary>
sealed class DogHabits : Component
{
    const float BiteCost = 30,
        BetweenBites = 2,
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
    }

    public void Smell()
    {
        Dog.foodFinding = true;
        if (!Dog.Detected)
            Dog.MoveTowardsFood();
    }

    public void Bite()
    {
        if (!Jaws.Enabled || !Dog.Detected)
            return;
        Hub.playerController!.controller3DExample.PlayerHurtEnergy(BiteCost, "Dog bite!");
        Economy.Say("Snap! The dog bites whoever comes near its kennel.", 3);
        Get<AudioSource>()?.Play();
        Jaws.Enabled = false;
        Later(nameof(OpenJaws), BetweenBites);
    }

    public void OpenJaws() => Jaws.Enabled = Dog.AgressiveAnimal;

    /// <summary>Asleep it is too low to walk round and too round to climb: he steps over it.</summary>
    public void DropsOff()
    {
        Dog.AgressiveAnimal = false;
        OpenJaws();
    }
}
