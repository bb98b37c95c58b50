using static badStundent.InSchool;

namespace badStundent;

/// <summary>When something hits the teacher, makes her blame the classmate whom she can see at that moment.</summary>
public class AIConeDetection : Component
{
    public float detectionRadius = 5,
        coneAngle = 60;
    public int targetLayer;

    readonly Collider[] near = new Collider[10];

    public void DetectObjects()
    {
        foreach (var seen in near.AsSpan(0, Physics.InSphere(Position, detectionRadius, near, targetLayer)))
            if (
                seen.Tag == KidTag
                && Vector3.Dot(Vector3.Normalize(seen.Position - Position), Object.Forward)
                    >= MathF.Cos(float.DegreesToRadians(coneAngle / 2))
            )
                Hub.kidToDetectTrans = seen.Object;
    }

    /// <summary>Makes her go for the classmate whom she blames, if there is one.</summary>
    public void DetectKid()
    {
        if (Hub.kidToDetectTrans is { } kid)
            Teacher.Hunt(kid);
        Hub.kidToDetectTrans = null;
    }
}
