/*
 * Shapes a hand and a sleeve for either arm from the bones' rest positions. A side of 0 or 1 is
 * added to the left bone, so the right bone must come directly after it in Bone. Each part of the
 * clay hangs on the bone that moves it, and neighbouring parts overlap or melt together to keep
 * the joints closed.
 */
using static Content.People.Forms;

namespace Content.People;

/// <summary>Sleeves, hands and feet that all people share.</summary>
static class Hands
{
    /// <summary>Wrist, palm, three fingers and a thumb.</summary>
    /// <param name="fat">How fat the hand is: 1 is a child's round hand.</param>
    public static void AddHand(this Sculpture body, Biped bones, int side, Coat skin, double fat, int triangles)
    {
        // The sizes below are shares of this length, so a hand scales as a whole; fat changes only
        // thicknesses.
        double length = bones.Measures.Hand;
        Vector3 along = bones.ArmWay(side),
            thumb = Vector3.UnitZ;
        var wrist = At(Bone.LeftHand);
        var sign = side == 0 ? -1 : 1;

        // Fingers melt together only a little; otherwise they would be webbed.
        var hand = new Clay(length * 0.1);
        // This stub stays with the forearm when the hand turns, and the next cone carries on from
        // it into the palm.
        hand.On(Bone.LeftForearm + side).Cone(wrist - along * F(0.34), wrist - along * F(0.06), length * 0.125 * fat, length * 0.125 * fat);
        hand.On(Bone.LeftHand + side).Cone(wrist - along * F(0.05), wrist + along * F(0.12), length * 0.125 * fat, length * 0.13 * fat);
        // The palm is flat, so it has to be tilted by the same angle as the lowered arm, mirrored
        // for the left.
        hand.Ball(
            wrist + along * F(0.34),
            V(length * 0.26, length * 0.115 * fat, length * 0.255),
            Turn.Of(0, 0, -sign * bones.Measures.ArmsDown)
        );
        for (var finger = 0; finger < 3; finger++)
        {
            // The bones of neighbouring fingers lie four apart in Bone: left and right, each with
            // a root and a tip.
            Vector3 root = At(Bone.LeftFinger1 + finger * 4),
                middle = At(Bone.LeftFinger1Tip + finger * 4);
            var thick = length * 0.083 * fat * (finger == 2 ? 0.92 : 1);
            // The middle finger is the longest: with a hand of 0.1 its tip goes 0.0208 past the
            // joint, the others 0.0176.
            var tip = middle + Vector3.Normalize(middle - root) * F(finger == 1 ? 0.208 : 0.176);
            hand.On(Bone.LeftFinger1 + finger * 4 + side)
                .Cone(root - along * F(0.1), middle, thick * 1.03, thick, length * (finger == 0 ? 0.05 : 0.035));
            hand.On(Bone.LeftFinger1Tip + finger * 4 + side).Cone(middle, tip, thick, thick * 0.88, length * 0.02);
        }
        Vector3 ball = At(Bone.LeftThumb),
            joint = At(Bone.LeftThumbTip);
        hand.On(Bone.LeftThumb + side).Cone(ball - thumb * F(0.06), joint, length * 0.105 * fat, length * 0.088 * fat, length * 0.08);
        hand.On(Bone.LeftThumbTip + side)
            .Cone(joint, joint + (joint - ball) * 0.62f + along * F(0.05), length * 0.088 * fat, length * 0.078 * fat, length * 0.02);
        body.Add(hand, skin, length * 0.045, triangles, softness: length * 0.035);

        float F(double share) => (float)(share * length);
        Vector3 At(Bone left) => bones.Rest[(int)left + side];
    }

    /// <summary>A sleeve down to the wrist, and a cuff of two rolls that hides the joint at which the hand turns.</summary>
    public static void AddSleeve(
        this Sculpture body,
        Biped bones,
        int side,
        Func<Vector3, Vector3, Coat> coat,
        Coat cuff,
        double shoulder,
        double wrist,
        int triangles
    )
    {
        var along = bones.ArmWay(side);
        Vector3 top = bones.Rest[(int)Bone.LeftArm + side],
            elbow = bones.Rest[(int)Bone.LeftForearm + side],
            hand = bones.Rest[(int)Bone.LeftHand + side];
        double length = bones.Measures.UpperArm + bones.Measures.Forearm;

        // This ball stays with the chest and is a little fatter than the arm, so it covers the
        // shoulder joint when the arm moves.
        var sleeve = new Clay(0.02).On(Bone.Chest).Ball(top - along * 0.012f, shoulder * 1.06);
        // Both halves share the mean radius at the elbow, so no step shows there: 0.05 and 0.03
        // meet at 0.04.
        sleeve.On(Bone.LeftArm + side).Cone(top + along * 0.008f, elbow, shoulder, (shoulder + wrist) / 2);
        sleeve.On(Bone.LeftForearm + side).Cone(elbow, hand - along * (float)(length * 0.05), (shoulder + wrist) / 2, wrist);
        body.Add(sleeve, coat(top, along), length * 0.032, triangles, softness: length * 0.075);
        body.Add(
            Bone.LeftForearm + side,
            cuff,
            m =>
            {
                // The sleeve ends 5% of the arm's length before the wrist. This roll, at 5.5%,
                // covers that end, and the thinner one at 1.5% reaches on towards the hand.
                m.Tube(RingAcross(hand - along * (float)(length * 0.055), along, wrist * 0.86), wrist * 0.36, 7, closed: true);
                m.Tube(RingAcross(hand - along * (float)(length * 0.015), along, wrist * 0.78), wrist * 0.3, 6, closed: true);
            }
        );
    }
}
