using System;
using static ZentrikFootball.FieldObjectsManager;

namespace ZentrikFootball;

/// <summary>Leads a receiver along his facing, so that he and the ball arrive together.</summary>
static class PassLead
{
    const float FixedLead = 1.4f;

    /// <summary>Per unit of distance: for any receiver, and more for one who runs straight away from the passer.</summary>
    const float LeadPerUnit = .39f, RecedingLeadPerUnit = .15f;

    const float ComebackAlignment = -.75f, ComebackFactor = .35f, BulletFactor = .9f;

    /// <summary>A lead that leaves the field is pulled this far back in.</summary>
    const float Inset = 1;

    const float SidelinePushPerUnit = .01f;

    public static Vector3 Find(Vector3 passer, Vector3 receiver, Vector3 facing, bool isBullet)
    {
        var distance = Vector3.Distance(passer, receiver);
        var alignment = distance > 0 ? Vector3.Dot(facing, receiver - passer) / distance : 0;
        var flightLead = distance * LeadPerUnit * (alignment < ComebackAlignment ? ComebackFactor : 1) * (isBullet ? BulletFactor : 1);
        var spot = receiver + facing * (FixedLead + flightLead + alignment * distance * RecedingLeadPerUnit);
        if (MathF.Abs(spot.X) > RIGHT_OUT_OF_BOUNDS)
        {
            spot.X = MathF.CopySign(RIGHT_OUT_OF_BOUNDS - Inset, spot.X);
            spot.Z += distance * SidelinePushPerUnit;
        }
        if (spot.Z > BACK_OF_ENDZONE_NORTH)
            spot.Z = BACK_OF_ENDZONE_NORTH - Inset;
        return spot;
    }
}
