using static InLevel;

/// <summary>A string that runs through some points to the teacher's right foot, and follows the foot.</summary>
public class DrawStringBetweenPoints : Component
{
    /// <summary>The points of the string. The teacher's skate replaces the last one, whether she wears it or not.</summary>
    public List<SceneObject> points = [];

    /// <summary>The material whose tint colours the string.</summary>
    public Material? material;
    public float size = 1;

    [Fresh]
    public List<Ribbon> renderers = [];

    protected override void OnStart()
    {
        if (Hub.neighbourController.enemyAnimationEvents.GetEnemyObject(EnemyHoldingItems.RightShoeIceSki) is { } skate)
            points[^1] = skate;
        var color = material?.Tint ?? Color.White;
        foreach (var point in points.SkipLast(1))
            renderers.Add(
                point.Add(
                    new Ribbon
                    {
                        Points = [point.Position, point.Position],
                        Color = color,
                        EndColor = color,
                    }
                )
            );
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < renderers.Count; i++)
        {
            var piece = renderers[i];
            piece.Width = piece.EndWidth = size;
            piece.Points[0] = points[i].Position;
            piece.Points[1] = points[i + 1].Position;
        }
    }
}
