/*
 * Turns a part of the teacher's body towards a target, and varies her costume from play to play.
 * MakeHumanBodyLookAtMe hands its settings to a RotateHumanBodyToLook, which aims the bone in each
 * late frame until a timed release switches it off. RandomCostumeSelector advances a static
 * counter in OnWake, and RandomItemEnable reads it in OnStart to match items to the costume.
 */
using System.Numerics;

/// <summary>Turns a part of the teacher's body to something, over whatever she does.</summary>
public class RotateHumanBodyToLook : Component
{
    public string bodyPartToRotate = "Chest";
    public SceneObject? target;
    public Vector3 offset;
    public Animator? anim;
    public SceneObject? part;

    protected override void OnEnabled()
    {
        anim = Get<Animator>();
        part = anim?.Bone(bodyPartToRotate);
    }

    protected override void OnLateFrame()
    {
        if (!part.Exists() || !target.Exists()) return;
        part.LookAt(target.Position);
        // LookAt sets the rotation afresh each frame, so the offset doesn't add up.
        part.Rotation *= Turn.Of(offset);
    }
}

/// <summary>Draws her look for a while.</summary>
public class MakeHumanBodyLookAtMe : Component
{
    public string bodyPartToRotate = "Chest";
    public SceneObject? target;
    public Vector3 offset;
    public float timeForLookAtMe;
    public RotateHumanBodyToLook? humanBodyToRotate;

    protected override void OnEnabled()
    {
        humanBodyToRotate = humanBodyToRotate.IfExists() ?? GameManager.Instance?.neighbourController?.myBodyForRotation;
        if (humanBodyToRotate == null) return;
        HoldHumanBodyRotation();
        Later(nameof(ReleaseHumanBodyRotation), timeForLookAtMe);
    }

    public void HoldHumanBodyRotation()
    {
        Logger.Log("HoldHumanBodyRotation");
        if (humanBodyToRotate is not { } body) return;
        (body.bodyPartToRotate, body.target, body.offset) = (bodyPartToRotate, target, offset);
        // Off and on again makes OnEnabled look up the bone by its new name, even if the component
        // was already on.
        body.Enabled = false;
        body.Enabled = true;
    }

    public void ReleaseHumanBodyRotation()
    {
        if (humanBodyToRotate.Exists()) humanBodyToRotate.Enabled = false;
    }
}

/// <summary>Dresses her differently from play to play.</summary>
public class RandomCostumeSelector : Component
{
    public static int Costume;

    public SkinnedModel?[] dameVorla = [];
    public Picture?[] costumeVariations = [];
    public Material? dameVorlaJockey;

    protected override void OnWake()
    {
        // Steps before use: with three pictures, a count of 0 gives 1, then 2, then 0 again. With
        // no pictures it stays 0, and the material keeps its cloth.
        if (++Costume >= costumeVariations.Length) Costume = 0;
        if (dameVorlaJockey != null && costumeVariations.ElementAtOrDefault(Costume) is { } cloth) dameVorlaJockey.Picture = cloth;
    }
}

/// <summary>Shows what goes with her costume, or hides it.</summary>
public class RandomItemEnable : Component
{
    public SceneObject?[] objects = [];
    public bool Enable;
    public int index;

    protected override void OnStart()
    {
        index = RandomCostumeSelector.Costume;
        // Compares (i == index) with Enable. With index 1 of three items, true shows only item 1,
        // while false shows items 0 and 2.
        for (var i = 0; i < objects.Length; i++)
            if (objects[i] is { } item) item.Active = i == index == Enable;
    }
}

/// <summary>Picks one of an actor's clips by number.</summary>
public class ChangeAnimationParameters : Component
{
    public int animatorValue;
    public Animator? animatorParameter;

    protected override void OnEnabled() => animatorParameter?.Set("Val", animatorValue);
}

public class ChangeAnimation : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY) Later(nameof(Change), 4);
    }

    public void Change() { }
}
