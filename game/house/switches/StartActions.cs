// Things that happen when a level begins or something is switched on, often in one level only.

public class OnEnableObjectManipulation : Component
{
    public float time_;
    public string ObjFindName = "";
    /// <summary>
    /// Counted from 0. If the found object has three children, 0 to 2 pick one of them and 3 does
    /// nothing.
    /// </summary>
    public int childNoToManipulate;
    public SceneObject? ObjToCompair, temp;

    protected override void OnEnabled() => Run(OnEnableObjectManipulate());

    public IEnumerator<Wait> OnEnableObjectManipulate()
    {
        yield return Wait.Seconds(time_);
        // Tested after the delay, so what counts is whether the other object is active then, not
        // when this was switched on. The pattern also fails on null, so an empty field ends the
        // routine.
        if (ObjToCompair is not { Active: true }) yield break;
        // The search result replaces whatever temp held before, and is null-checked before a child
        // is taken.
        temp = World.WithName(ObjFindName);
        if (temp != null && childNoToManipulate < temp.ChildCount) temp.Child(childNoToManipulate).Active = true;
    }
}

public class EnableLevelObject : Component
{
    public string LevelObjectName = "";
    public float WaitToEnableObject;

    protected override void OnStart() => Run(EnableObject());

    public IEnumerator<Wait> EnableObject()
    {
        yield return Wait.Seconds(WaitToEnableObject);
        // Turns on the model alone; the object's own Active flag isn't touched. If the name isn't
        // found, or the object has no model, nothing happens.
        if (World.WithName(LevelObjectName)?.Get<Model>() is { } model) model.Enabled = true;
    }
}

/// <summary>Does something to the player: a shock, a bite, a fall.</summary>
public class PlayerStateChange : Component
{
    public PlayerState state;
    public float delay;

    protected override void OnEnabled() => Later(nameof(ChangeState), delay);
    /// <summary>
    /// Called by name through Later, so it takes no arguments and reads state when the delay is
    /// over. If a link in the chain is null, the change is dropped.
    /// </summary>
    public void ChangeState() => GameManager.Instance?.playerController?.ChangePlayerState(state);
}

public class OffDummyObject : Component
{
    public SceneObject? DummyObject;

    protected override void OnEnabled()
    {
        if (DummyObject.Exists()) DummyObject.Active = false;
    }
}

public class DisableNavMesh : Component
{
    /// <summary>
    /// Decides the direction in spite of the class name: true turns the agent on, and false, the
    /// default, turns it off.
    /// </summary>
    public bool isEnable;
    public Agent? navAgent;

    protected override void OnEnabled()
    {
        if (navAgent.Exists()) navAgent.Enabled = isEnable;
    }
}

public class ActiveBurnPizza : Component
{
    public SceneObject? FinePizza, BurnedPizza;

    protected override void OnEnabled() => Later(nameof(BurnPizza), 1);

    /// <summary>
    /// Swaps both pizzas in one call, so there is no moment between the two when both or neither
    /// would be shown. Each is checked separately, so one may be missing.
    /// </summary>
    public void BurnPizza()
    {
        if (FinePizza.Exists()) FinePizza.Active = false;
        if (BurnedPizza.Exists()) BurnedPizza.Active = true;
    }
}

public class RemoveParent : Component
{
    public float delay;

    protected override void OnStart() => Run(Remove(delay));

    /// <summary>
    /// The parameter hides the field of the same name. OnStart passes the value in, so changing the
    /// field during the wait has no effect.
    /// </summary>
    public IEnumerator<Wait> Remove(float delay)
    {
        yield return Wait.Seconds(delay);
        Object.Detach();
    }
}

/// <summary>Comes loose from what brought it, and vanishes after a while if it should.</summary>
public class PerishMeshBehaviour : Component
{
    public bool setUnParent = true, getParentPosition = true, getParentRotation, disableAfterSometime;
    /// <summary>
    /// The object whose place is copied. It needn't be the one that Detach frees this from; if it's
    /// empty, nothing is copied.
    /// </summary>
    public SceneObject? parent;
    public float disableTime = 1;

    protected override void OnStart() => PerishMeshBehaviourOnStart();

    /// <summary>
    /// Detaches first, so that the copied position and rotation are given to an object that is
    /// already loose. They are copied once, and later movement of parent isn't followed. By default
    /// it detaches and takes the position, but keeps its own rotation and doesn't vanish.
    /// </summary>
    public virtual void PerishMeshBehaviourOnStart()
    {
        if (setUnParent) Object.Detach();
        if (parent != null && getParentPosition) Position = parent.Position;
        if (parent != null && getParentRotation) Rotation = parent.Rotation;
        if (disableAfterSometime) Later(nameof(DisableObject), disableTime);
    }

    public void DisableObject() => Object.Active = false;
}

public class DisableMe : Component
{
    public int epNum, levelNum;

    protected override void OnStart()
    {
        // Episode and level must both match: with epNum 2 and levelNum 4, level 4 of episode 1
        // leaves the object visible.
        if (Constant.currentEpisode == epNum && Constant.CurrLevel == levelNum) Object.Active = false;
    }
}

public class DisableMeEnable : Component
{
    public int epNum, levelNum;
    public float waitTime;

    protected override void OnEnabled() => Later(nameof(DisableThis), waitTime);

    public void DisableThis()
    {
        // The timer runs in whatever level this is in; episode and level are compared only when it
        // ends.
        if (Constant.currentEpisode == epNum && Constant.CurrLevel == levelNum) Object.Active = false;
    }
}

public class ScaleForLevel : Component
{
    public int levelNum, episodeNum;
    /// <summary>
    /// Relative to the object's parent, and set outright, not added. All three are applied
    /// together, so a value that should stay the same must be filled in as well.
    /// </summary>
    public Vector3 updatedPos, updatedAngle, updatedScale;

    protected override void OnStart()
    {
        if (Constant.currentEpisode != episodeNum || Constant.CurrLevel != levelNum) return;
        (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (updatedPos, updatedAngle, updatedScale);
    }
}

/// <summary>Dresses things of the house differently in one level.</summary>
public class MaterialChange : Component
{
    public int epNum, lvlNum;
    /// <summary>
    /// Models in Object_ all get the whole set in mat, while those in ObjToChangeMat get one
    /// material each from materialToApply.
    /// </summary>
    public List<Model?> Object_ = [], ObjToChangeMat = [];
    public Material?[] mat = [];
    public List<Material?> materialToApply = [];
    public float time_;
    public Material? matTochange;
    public Model? objToChange;

    protected override void OnStart()
    {
        if (Constant.currentEpisode != epNum || Constant.CurrLevel != lvlNum) return;
        foreach (var model in Object_)
            if (model.Exists()) model.Materials = [.. mat];
        // Pairs by index: with three models and two materials, the third model keeps its own. This
        // runs after the loop above, so a model in both lists gets the full set first and then the
        // single material.
        for (var i = 0; i < ObjToChangeMat.Count; i++)
            if (ObjToChangeMat[i] is { } model && materialToApply.ElementAtOrDefault(i) is { } material) model.Material = material;
    }

    /// <summary>
    /// Calling this only creates the routine, which must be given to Run to do anything. The wait
    /// comes from the argument, and the model and material are read after it.
    /// </summary>
    public IEnumerator<Wait> MaterialChangeAfterDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (objToChange.Exists() && matTochange != null) objToChange.Material = matTochange;
    }
}

// Levels carry these as marks, or to hold settings.
public class PlayerEnterEvent : Component;
public class MoveT : Component;
public class SprayAtWall : Component;
public class AnimalTrap : Component;
public class PudrickTriggerPoint : Component;
public class PinPinched : Component;

public class RandomMovement : Component
{
    /// <summary>
    /// Slots can be null, so whoever reads the places has to check each one.
    /// </summary>
    public SceneObject?[] targetPoints = [];
}

public class CinematicCameraBehaviour : Component
{
    public Camera? ownConfigurations;
}

public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
