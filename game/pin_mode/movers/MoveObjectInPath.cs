namespace PullTheString;

/// <summary>Carries an object from point to point, taking the same time for each stretch.</summary>
public class MoveObjectInPath : Component
{
    [Required]
    public SceneObject moveItem = null!;
    public SceneObject[] targets = [];
    public float moveTime = 1;

    /// <summary>Whether the object also turns to the rotation of the first point.</summary>
    public bool isRotate;
    public bool isLoop;

    int currentTarget;

    public void StartMoving(SceneObject[] path)
    {
        targets = path;
        currentTarget = 0;
        Move();
        if (isRotate)
            Tween.Rotate(moveItem, targets[0].Angles, new() { Time = moveTime });
    }

    void Move() =>
        Tween.Move(
            moveItem,
            targets[currentTarget].LocalPosition,
            new()
            {
                Time = moveTime,
                Ease = Ease.Linear,
                Then = MoveOn,
            }
        );

    void MoveOn()
    {
        if (++currentTarget >= targets.Length && isLoop)
            currentTarget = 0;
        if (currentTarget < targets.Length)
            Move();
    }
}
