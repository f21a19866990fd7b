namespace ZentrikFootball;

/// <summary>What a club owns besides its team.</summary>
public enum FacilityItem
{
    FIELD_CONDITION, GENERAL_SEATING, LUXURY_BOXES, VENDOR_AREAS, RESTROOMS, WEIGHT_ROOM,
    AEROBIC_ROOM, POOL_ROOM, PRACTICE_FIELDS, FILM_ROOM, TRAINERS_ROOM, SPA,
    MASSAGE_ROOM, SAUNA, BUSES, PLANES, HOTELS,
}
